namespace Dusmere.Game;

public sealed partial class RandManager
{
    /// <summary>A new seed that is not stored.</summary>
    public void InitWithTempSeed() => DrawRootSeed("InitWithTempChapter");

    /// <summary>Starts the unseeded source from the current seed and draws its next fraction.</summary>
    public float URange01()
    {
        GlobalRandom.Current.Seed(seed);
        return GlobalRandom.Current.Value;
    }
}
