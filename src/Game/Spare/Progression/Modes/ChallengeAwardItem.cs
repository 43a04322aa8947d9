/*
 * Fills one reward cell with an icon and a name, either from a row of the challenge's drops or,
 * for the flip mode, with a fixed icon and a text that takes the account's fragment number.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>One reward of a mode.</summary>
public sealed class ChallengeAwardItem : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    public LocalizedText NameText { get; set; } = null!;

    public void Show(ChallengeDrop row)
    {
        Icon.Sprite = RunIcons.Find("SkinIcon", row.icon);
        NameText.SetTextByKey(row.name);
    }

    public void ShowFlipReward()
    {
        Icon.Sprite = RunIcons.Find("icon", "Meteor");
        NameText.SetTextByKey("FlipModeReward1_desc", AccountDataManager.Instance.GetMagicKeyFragmentNum());
    }
}
