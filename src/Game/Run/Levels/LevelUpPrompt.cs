namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>A level was reached: its gains are the hero's already, its reward is to be chosen.</summary>
public abstract class LevelUpPrompt(Lvlup data) : Prompt
{
    public Lvlup Data { get; } = data;

    /// <summary>
    /// How the level raises the hero's life, as he stands now: what the offers before it gave him counts, what the levels after it
    /// have already brought doesn't yet.
    /// </summary>
    public (int Before, int After, int Most) Life
    {
        get
        {
            var last = Run.Job._lvlups is [.., var waiting] ? waiting : Data;
            int moreLife = Run.Hero.hp - Run.GetHpAfter(last);
            int most = Data.oriMaxHp + Data.addHp + Run.Hero.maxhp - last.oriMaxHp - last.addHp;
            return (int.Clamp(Data.oriHp + moreLife, 0, most), int.Clamp(Run.GetHpAfter(Data) + moreLife, 0, most), most);
        }
    }

    protected static PlayerData Run => PlayerData.Instance;

    /// <summary>Strikes the choice off the offer and grants it, in one save; the offer goes with its last choice.</summary>
    protected void Settle(List<int> choices, Action<Action> grant) => Finish(then => RunSave.AsOne(
        done =>
        {
            choices.Clear();
            if (Data.runes.Count == 0 && Data.award.Count == 0)
            {
                Run.Job._lvlups.Remove(Data);
            }

            grant(done);
        },
        then));
}
