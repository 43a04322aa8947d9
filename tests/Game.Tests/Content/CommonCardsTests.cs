namespace Dusmere.Game.Tests.Content;

using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards and runes that every hero finds.</summary>
public sealed class CommonCardsTests : HeroRowsTests
{
    public CommonCardsTests()
        : base("common", static () => new HeroData { job = 1, hp = 80, maxhp = 100, mp = 3, action = 30, cardNum = 1, maxHandCard = 10, coin = 100, cards = { 101, 101, 103, 103 } }) => Begin();

    [Theory]
    [InlineData("flip_pages", "held=0 shield=6")]
    [InlineData("flip_pages_2", "shield=6 damage=6")]
    [InlineData("ink_splash ink_splash_2", "poison=8 limp=3")]
    [InlineData("haggle end", "coins=105")]
    [InlineData("hold_up_lamp", "held=1 action=30")]
    [InlineData("slip_away", "shield=7")]
    [InlineData("heads_or_tails_2", "damage=3")]
    [InlineData(":chop :chop half_price", "action=30")]
    [InlineData("guarded look_in_mirror", "shield=20")]
    [InlineData("guarded look_in_mirror_2 look_in_mirror", "shield=27")]
    [InlineData("sick swap_seats", "damage=10 poison=2 burning=3 sick=0")]
    [InlineData("sick swap_seats_2", "poison=2 strength=4")]
    [InlineData("top_up", "held=4")]
    [InlineData("top_up_2", "held=4")]
    [InlineData("one_more_page end", "damage=2")]
    [InlineData("one_more_page_2", "damage=4")]
    [InlineData("borrowed_hour_2 end", "action=31 held=4")]
    [InlineData("twins", "held=2")]
    [InlineData("dictionary_2", "damage=15 held=1")]
    [InlineData("chop wastebasket_2 end", "shield=0 held=1")]
    [InlineData(":chop tear_out", "held=1 shield=4")]
    [InlineData("chop :chop tear_out_2", "held=2 grave=1")]
    [InlineData("end end end paper_ball_2", "damage=24")]
    [InlineData(":chop carbon_paper", "held=5")]
    [InlineData("chop carbon_paper_2", "held=4")]
    [InlineData(":chop all_nighter_2", "action=31 held=2")]
    [InlineData("gift_2", "held=2")]
    [InlineData("soak_2", "limp=5")]
    [InlineData("guarded soak_2", "limp=2")]
    [InlineData("lamp_oil_2", "mana=5 shield=5")]
    public void Cards_do_what_they_say(string plays, string results) => Check(plays, results);

    [Theory]
    [InlineData("+inkwell dusk", "shield=3")]
    [InlineData("+bedside_lamp end end", "action=31 held=3")]
    [InlineData("+bedside_lamp end", "action=30")]
    [InlineData("+goldleaf dawn", "coins=105")]
    [InlineData("+spine dawn", "life_at_stake=25")]
    [InlineData("+spine paper_double end", "life_at_stake=25")]
    [InlineData("+index end", "held=3")]
    [InlineData("sick +paperweight dawn", "strength_of_enemy=3")]
    public void Runes_do_what_they_say(string plays, string results) => Check(plays, results);

    protected override void Act(string play)
    {
        switch (play)
        {
            case "guarded":
                Enemy.AddBuff(BuffLogicManager.Shield, 20);
                break;
            case "sick":
                Player.AddBuff(Buff("poison"), 2);
                Player.AddBuff(Buff("burning"), 3);
                Enemy.AddBuff(Buff("strength"), 4);
                break;
            default:
                base.Act(play);
                break;
        }
    }

    protected override object Measure(string name) => name switch
    {
        "sick" => Player.getBuffLayer(Buff("poison")) + Player.getBuffLayer(Buff("burning")),
        "life_at_stake" => Player.SubHpLockAbs,
        "strength_of_enemy" => Enemy.getBuffLayer(Buff("strength")),
        _ => base.Measure(name),
    };
}
