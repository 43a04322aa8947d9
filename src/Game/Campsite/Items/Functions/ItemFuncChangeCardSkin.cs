/*
 * Supplies only the recording step, AddCardSkin; the base class parses before it, then unlocks
 * both cards and saves.
 */
namespace Dusmere.Item;

using Dusmere.Game;

[ItemFuction("ChangeCardSkin", "Job;NewCard-NewCard;int")]
internal sealed class ItemFuncChangeCardSkin() : ChangeCardFunction("ChangeCardSkin")
{
    protected override void Record(AccountDataManager account, int job, int from, int to, int count) =>
        AccountDataExtern.AddCardSkin(account.AccountData, job, from, to, count);
}
