namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

public sealed partial class CardItem
{
    public Image? ExtraDescBg { get; set; }

    public Color OutsideDescBgColor { get; set; } = Color.White;

    public void Dissolve(float time) => Get<AlphaGroup>()?.FadeTo(0, time);

    /// <summary>Takes the explanations back after a screen has lifted them out.</summary>
    public void RecoverExtraDescParent()
    {
        if (_extraDescPanel.Count > 0 && Object.Find("ExtraText") is null && _extraDescPanel[0].Parent is { } group)
        {
            group.SetParent(Object);
            group.LocalScale = Vector3.One;
        }
    }

    /// <summary>Screens that put a card forward show its explanations elsewhere, if at all.</summary>
    public void ShowCardDescription(bool needShake, bool showExtra)
    {
        if (showExtra)
        {
            HideCardDescription();
        }
    }

    public void ExcuteDescBgColorOutside()
    {
        if (ExtraDescBg is { Material: not null })
        {
            ExtraDescBg.Color = OutsideDescBgColor;
            ExtraDescBg.Material = null;
        }
    }
}
