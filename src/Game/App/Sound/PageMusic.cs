namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The music of a page of the book.</summary>
public static class PageMusic
{
    public static SoundInstance Of(exploreSecene page) =>
        Audio.Current.Create("event:/BGM/" + (DataCenter.Instance.IsChanllengeMode() ? page.BgmOfChallenge : page.BGM));
}
