/*
 * Records the swap through AddChangeStarCard, between the base class's check of the parameter and
 * its unlocking and saving.
 */
namespace Dusmere.Item;

using Dusmere.Game;

[ItemFuction("ChangeStartCard", "Job;NewCard-NewCard;int")]
internal sealed class ItemFuncChangeStartCard() : ChangeCardFunction("ChangeStartCard")
{
    protected override void Record(AccountDataManager account, int job, int from, int to, int count) =>
        AccountDataExtern.AddChangeStarCard(account.AccountData, job, from, to, count);
}
