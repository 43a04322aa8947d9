/*
 * Checks that currencies have icons and texts, and how a purchase is split between a job's own
 * meteors and the common ones. The first test loads the tables and the localization itself on a
 * headless host, while the second uses a started account and reads both balances back through
 * CurrencyTypeExtern.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class CurrencyTests
{
    [Fact]
    public void Every_currency_that_a_player_meets_has_its_picture_and_texts()
    {
        using var host = new HeadlessHost();
        ConfigureManager.ShareTables();
        LocalizationManager.Instance.Init();
        var types = Enum.GetValues<Job_Type>().Select(CurrencyTypeExtern.GetCurrencyTypeByJobType)
            .Concat([CurrencyType.DarkMeteor, CurrencyType.SkinStamps]).Distinct().ToList();

        // Distinct comes first, so a currency shared by several jobs counts once.
        Assert.Equal(9, types.Count);
        Assert.All(types, type => Assert.NotNull(CurrencyTypeExtern.GetIcon(type)));
        Assert.All(
            types
                .SelectMany(type => new[]
                {
                    CurrencyTypeExtern.GetName(type), CurrencyTypeExtern.GetDesc1(type), CurrencyTypeExtern.GetDesc2(type),
                })
                .Concat(Enum.GetValues<NewScoreType>().Select(NewScoreTypeExtern.GetName)),
            text => Assert.Matches(@"^\p{IsCJKUnifiedIdeographs}", text));
    }

    /// <summary>
    /// With 3 own and 7 common meteors, a cost of 4 takes all 3 and then 1 common, leaving 0 and 6.
    /// A cost of 10 empties both, and 11 is refused with neither balance touched.
    /// </summary>
    [Theory]
    [InlineData(4, true, 0, 6)]
    [InlineData(10, true, 0, 0)]
    [InlineData(11, false, 3, 7)]
    public void A_job_pays_with_its_own_meteors_first(int cost, bool isPaid, int own, int common)
    {
        using var game = new AccountGame().Start();
        var job = AccountGame.Account.GetJob(Job_Type.Paladin)!;
        job.HoldMeteorNum = 3;
        // The refused case expects exactly 7 afterwards, so taking away 5 here has to stop at zero
        // and not leave a debt.
        AccountDataExtern.AddCommonMeteor(AccountGame.Account.AccountData, -5);
        AccountDataExtern.AddCommonMeteor(AccountGame.Account.AccountData, 7);

        Assert.Equal(isPaid, Data.JobDataExtern.TryUseMeteor(job, cost));
        Assert.Equal(
            (own, common),
            (CurrencyTypeExtern.GetNum(CurrencyType.JobMeteorPaladin), CurrencyTypeExtern.GetNum(CurrencyType.CommonMeteor)));
    }
}
