namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

/// <summary>The warrior's drum: an opera face for each layer of rage, or one large face and a number when they get too many.</summary>
public sealed class BattleUI_WarriorFeature : JobFeatureBoard
{
    private const int LimitLayer = 6;

    /// <summary>If he ever has two colours at once, the earlier one shows.</summary>
    private static readonly (int Buff, string Colour)[] Rages = [(999011, "Red"), (999021, "Blue"), (999031, "Purple"), (999041, "Green"), (999051, "Black")];

    private int layers = -1;

    /// <summary>Holds the small faces.</summary>
    public SceneObject stage1 { get; set; } = null!;

    public SceneObject stage2 { get; set; } = null!;

    public Image stage2Icon { get; set; } = null!;

    public Label TextBuffLayer { get; set; } = null!;

    public LocalizedText TextColour { get; set; } = null!;

    public HudHint Hint { get; set; } = null!;

    /// <summary>The name of the rage that is shown; none without one.</summary>
    public string? CurrentColor { get; private set; }

    public override Job_Type Job => Job_Type.Warrior;

    public override void Refresh(BattleDataCenter battle)
    {
        var hero = battle.BattleDataPlayer;
        var (buff, colour) = Array.Find(Rages, rage => hero.getBuffLayer(rage.Buff) > 0);
        int now = hero.getBuffLayer(buff);
        if (colour == CurrentColor && now == layers)
        {
            return;
        }

        (CurrentColor, layers) = (colour, now);
        TextColour.SetTextByKey(hero.getRolesBuff(buff)?.config.languageName ?? "UIWarriorCalm");
        var face = colour is null ? null : SpritesLoader.Instance.GetSprite("JobFeature", colour);
        int small = layers < LimitLayer ? layers : 0;
        for (int i = 0; i < stage1.ChildCount; i++)
        {
            Place(stage1.Child(i), i, small);
            stage1.Child(i).Get<Image>()!.Sprite = face;
        }

        stage2.Reveal(layers >= LimitLayer);
        stage2Icon.Sprite = face;
        TextBuffLayer.Tell($"{layers}");
        Object.Jolt(0.06f);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Hint.Describe = WarriorExplain;
    }

    // One face fills the drum; more stand in a ring, and are counted like the eyes of a die.
    private static void Place(SceneObject face, int place, int count)
    {
        face.Reveal(place < count);
        float angle = MathF.Tau * (place + (count % 2 == 0 ? 0.5f : 0)) / int.Max(1, count);
        face.Rect!.AnchoredPosition = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * (count < 2 ? 0 : 21 + (3 * count));
        face.Rect.Size = new Vector2(count < 2 ? 84 : 68 - (4.5f * count));
    }

    private string WarriorExplain()
    {
        var texts = LocalizationManager.Instance;
        return CurrentColor is null
            ? texts.GetString("WarriorExplain1")
            : $"{TextForm.Fill(texts.GetString("WarriorExplain2"), layers, texts.GetString("WarriorExplain_" + CurrentColor))}\n{texts.GetString("UIWarriorSpecialTalent")}";
    }
}
