namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>Times the source of ids when it starts, and has a picture and a fight to try.</summary>
public sealed class EmptySceneMain : Component
{
    private const int Draws = 1_000_000;

    public Image EdgImage { get; set; } = null!;

    public void loadImage() => EdgImage.Sprite = SpritesLoader.Instance.GetSprite("icon", "Bard");

    public void JumpBack2Scene()
    {
        TestConfigManager.Instance.monsterId = TestConfigManager.TestMonster;
        TestConfigManager.Instance.FightTestMonster(null);
    }

    protected override void OnStarted()
    {
        // A source of its own: a battle may be using the game's.
        var ids = new UtilID();
        LogTime.LogStepTime("1");
        for (int i = 0; i < Draws; i++)
        {
            ids.NewID();
        }

        LogTime.LogStepTime("2");
    }
}
