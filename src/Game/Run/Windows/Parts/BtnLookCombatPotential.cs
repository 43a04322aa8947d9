/*
 * Looks up the rune that describes the hero's combat potential, shows its picture and explains it
 * in a billboard on a click. The rune is chosen in OnStarted, and Explain relies on it.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Tells what the hero is best at, once a talent has opened that; otherwise it is hidden.</summary>
public sealed class BtnLookCombatPotential : Component, IInterfaceElement
{
    /// <summary>
    /// Stays null if the talent is closed, the id is -1 or the table has no such rune; the button
    /// is hidden in each case.
    /// </summary>
    private Rune? rune;

    public Image IconCombatPotential { get; set; } = null!;

    public void Explain() =>
        PopupWindowManager.Instance.showPopupWindow<UIBillboard>()?.SetInfo(rune.GetName(), CardText.Current.Emphasize(rune.GetDoc()));

    protected override void OnStarted()
    {
        if (JobDataIncrement.IsCombatPotentialBtnOpen(PlayerData.Instance.JobData))
        {
            // An id of -1 means that none is set: it is logged and no rune is looked up.
            if (JobDataRes.GetCombatPotentialId() is not -1 and var id)
            {
                rune = ConfigureManager.Instance.GetRune(id);
            }
            else
            {
                Debug.LogError("请检查该职业角色初始信息表 TalentDesc 参数是否有误");
            }
        }

        IconCombatPotential.Sprite = rune.GetSprite();
        Object.SetActive(rune is not null);
    }
}
