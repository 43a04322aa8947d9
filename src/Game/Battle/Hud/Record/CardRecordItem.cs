/*
 * Shows one entry of the record strip and remembers its card id for the panel's hover view. The
 * panel calls Refresh on the same entry again and again, so each call sets frame, corner and
 * material anew for whichever side played.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>A played card's picture: square for the hero's, round for the monster's, and grey unless it is the last.</summary>
public sealed class CardRecordItem : Component, IInterfaceElement
{
    public Image ImgCardIcon { get; set; } = null!;

    public Mask CardMask { get; set; } = null!;

    public SceneObject PlayerRecordFrame { get; set; } = null!;

    public SceneObject MonsterRecordFrame { get; set; } = null!;

    public int CardId { get; private set; }

    public void Refresh(BattleStepData_CardAttack played, bool isNewest)
    {
        CardId = played.cardID;
        Object.SetActive(true);
        PlayerRecordFrame.SetActive(played.isPlayer);
        MonsterRecordFrame.SetActive(!played.isPlayer);
        CardMask.Corner = played.isPlayer ? 4 : 17;
        // Clearing the material matters as much as setting it: an entry greyed earlier may now
        // hold the newest card.
        ImgCardIcon.Material = isNewest ? null : MatExtern.GetLockMat();
        // A card without a config row keeps the picture that the entry had before.
        if (ConfigureManager.Instance.GetNewCard(CardId) is { } row)
        {
            ImgCardIcon.Sprite = SpritesLoader.Instance.GetSprite("CardPicture", row.picture);
        }

        if (isNewest)
        {
            Object.PopUp();
        }
    }
}
