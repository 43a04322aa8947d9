namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>A level was reached: its gains are the hero's already, its reward is to be chosen.</summary>
public abstract class LevelUpPrompt(Lvlup data) : Prompt
{
    public Lvlup Data { get; } = data;

    public int MaxHp => Data.oriMaxHp + Data.addHp;

    public int HpAfter => Run.GetHpAfter(Data);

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
