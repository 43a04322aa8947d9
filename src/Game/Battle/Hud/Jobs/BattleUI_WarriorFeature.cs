/*
 * Shows which rage the warrior has and how many layers of it. Refresh picks the first colour with
 * layers and, if colour or count differs from what is shown, sets the title and calls
 * ExcuteFeatureStateView. That stores both and switches between the ring of small faces and the
 * single large one. WarriorExplain builds the hint from the same stored state.
 */
namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

/// <summary>The warrior's drum: an opera face for each layer of rage, or one large face and a number when they get too many.</summary>
public sealed class BattleUI_WarriorFeature : JobFeatureBoard
{
    internal const int BuffIdRed = 999011;
    internal const int BuffIdBlue = 999021;
    internal const int BuffIdPurple = 999031;
    internal const int BuffIdGreen = 999041;
    internal const int BuffIdBlack = 999051;

    /// <summary>Whoever wears it keeps all colours at once.</summary>
    internal const int BuffIdMotley = 999003;

    private const string AtlasFeatureName = "JobFeature";
    private const string IconNameRed = "Red";
    private const string IconNameBlue = "Blue";
    private const string IconNamePurple = "Purple";
    private const string IconNameGreen = "Green";
    private const string IconNameBlack = "Black";
    /// <summary>
    /// From this count on the large face is used: five layers show five small faces, six show one
    /// large face and the number.
    /// </summary>
    private const int LimitLayer = 6;

    /// <summary>If he ever has two colours at once, the earlier one shows.</summary>
    private static readonly (WarriorFeatureType Colour, int Buff, string Name)[] Rages =
    [
        (WarriorFeatureType.red, BuffIdRed, IconNameRed),
        (WarriorFeatureType.blue, BuffIdBlue, IconNameBlue),
        (WarriorFeatureType.purple, BuffIdPurple, IconNamePurple),
        (WarriorFeatureType.green, BuffIdGreen, IconNameGreen),
        (WarriorFeatureType.black, BuffIdBlack, IconNameBlack),
    ];

    /// <summary>
    /// Starts at -1 so that the first Refresh draws even a calm warrior with 0 layers.
    /// </summary>
    private int layers = -1;
    private bool keepsAll;

    /// <summary>Holds the small faces.</summary>
    public SceneObject stage1 { get; set; } = null!;

    public SceneObject stage2 { get; set; } = null!;

    public Image stage2Icon { get; set; } = null!;

    public Label TextBuffLayer { get; set; } = null!;

    public LocalizedText TextColour { get; set; } = null!;

    public HudHint Hint { get; set; } = null!;

    public WarriorFeatureType CurrentColor { get; private set; }

    public override Job_Type Job => Job_Type.Warrior;

    public override void Refresh(BattleDataCenter battle)
    {
        var hero = battle.BattleDataPlayer;
        // When no colour has layers, Find returns the default tuple, with buff 0 and the enum's
        // zero colour; a calm drum relies on that colour being empty.
        var (colour, buff, _) = Array.Find(Rages, rage => hero.getBuffLayer(rage.Buff) > 0);
        int now = hero.getBuffLayer(buff);
        // Set outside the check below, since it affects only the hint and can change while colour
        // and layers do not.
        keepsAll = hero.getRolesBuff(BuffIdMotley) is not null;
        if (colour != CurrentColor || now != layers)
        {
            TextColour.SetTextByKey(hero.getRolesBuff(buff)?.config.languageName ?? "UIWarriorCalm");
            ExcuteFeatureStateView(colour, now);
        }
    }

    protected override void OnCreated()
    {
        this.Listen<BattleUI_FreshWarriorBar>(OnRefreshWarriorFeature);
        Hint.Describe = WarriorExplain;
    }

    // One face fills the drum; more stand in a ring, and are counted like the eyes of a die.
    private static void Place(SceneObject face, int place, int count)
    {
        face.Reveal(place < count);
        // An even count is turned by half a step: two faces stand at 90 and 270 degrees, three at
        // 0, 120 and 240. The lower bound of 1 keeps a count of 0 from dividing by zero.
        float angle = MathF.Tau * (place + (count % 2 == 0 ? 0.5f : 0)) / int.Max(1, count);
        face.Rect!.AnchoredPosition = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * (count < 2 ? 0 : 21 + (3 * count));
        // Faces shrink as the ring widens: two are 59 in size at radius 27, five are 45.5 at
        // radius 36.
        face.Rect.Size = new Vector2(count < 2 ? 84 : 68 - (4.5f * count));
    }

    /// <summary>
    /// Gives null for a colour that is not in Rages, so both callers deal with empty first.
    /// </summary>
    private static string NameOf(WarriorFeatureType colour) => Array.Find(Rages, rage => rage.Colour == colour).Name;

    private void OnRefreshWarriorFeature(BattleUI_FreshWarriorBar fresh) => Refresh(fresh.Battle);

    private void ExcuteFeatureStateView(WarriorFeatureType type, int layer)
    {
        (CurrentColor, layers) = (type, layer);
        var face = type == WarriorFeatureType.empty ? null : SpritesLoader.Instance.GetSprite(AtlasFeatureName, NameOf(type));
        // At the limit this becomes 0, which makes Place hide all the small faces while stage2
        // appears.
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

    /// <summary>
    /// Reads the fields when it is called, so the hint needs no update of its own when the rage
    /// changes.
    /// </summary>
    private string WarriorExplain()
    {
        var texts = LocalizationManager.Instance;
        string rage = CurrentColor == WarriorFeatureType.empty
            ? texts.GetString("WarriorExplain1")
            : TextForm.Fill(texts.GetString("WarriorExplain2"), layers, texts.GetString("WarriorExplain_" + NameOf(CurrentColor)));
        return keepsAll ? rage : $"{rage}\n{texts.GetString("UIWarriorSpecialTalent")}";
    }
}
