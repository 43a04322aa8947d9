namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

/// <summary>The sign of one buff, with its layers.</summary>
public sealed class BattleUI_BuffIcon : Component, IInterfaceElement
{
    public Image IconImage { get; set; } = null!;

    public Label Count { get; set; } = null!;

    /// <summary>The rays behind a buff that is a monster's trick.</summary>
    public SceneObject SpecialBuff { get; set; } = null!;

    public ParticleSystem EffectsSpecialBuff { get; set; } = null!;

    public HudHint Hint { get; set; } = null!;

    /// <summary>The sign stands so small in its row that its description shows it again.</summary>
    [NotAuthored]
    public bool IsShowDescBigIcon
    {
        set => Hint.Picture = value ? IconImage.Sprite : null;
    }

    public Buff config { get; private set; } = new();

    /// <summary>The key of its name.</summary>
    public string BuffName => config.languageName;

    public int layer { get; private set; }

    public void Bind(Buff row)
    {
        config = row;
        Object.Name = "BuffIcon_" + row.name;
        IconImage.Sprite = SpriteSets.Current.Find("CardBuffIcons", row.buffIcon)
            ?? SpritesLoader.Instance.GetSprite("CardBuffIcons", "ZombieBite");
        SpecialBuff.SetActive(row.isSpecialBuff != 0);
        (Hint.TitleKey, Hint.TextKey) = (BuffName, row.des);
    }

    public void RefreshBuffLayer(int layers)
    {
        layer = layers;
        string text = config.isOverlay == 0 || layers < 1 ? "" : $"{layers}";
        if (BattleConfig.Instance.isTextMeshUseEqual)
        {
            Count.Tell(text);
        }
        else
        {
            Count.Text = text;
        }
    }

    /// <summary>Explains the buff as if the pointer were on it.</summary>
    public void ShowBuffDoc() => Hint.ShowDescription();

    public void CloseDescription() => Hint.CloseDescription();
}
