namespace Dusmere.Game;

/// <summary>The older ways on from a defeat: a revival costs one of the account's coins, and going back in time costs nothing.</summary>
public static class OlderDefeat
{
    public static int RevivalsLeft => new DefeatPrompt(isGiveUp: false).RevivalsLeft;

    public static int Coins => Accounts.GetResurgenceCoin();

    private static PlayerData Run => PlayerData.Instance;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    /// <summary>False, and nothing is paid, without a revival or a coin.</summary>
    public static bool ReviveForCoin(float hpPercent)
    {
        if (Coins < 1 || RevivalsLeft == 0)
        {
            return false;
        }

        Accounts.SubResurgenceCoin();
        Revive(hpPercent);
        return true;
    }

    /// <summary>The battle counts the revival.</summary>
    public static void Revive(float hpPercent)
    {
        Accounts.SaveAccountData();
        BattleDataCenter.Instance.Events.Raise(new BattleEventPlayerReliveOpera(hpPercent));
    }

    /// <summary>False when the floor has no checkpoint.</summary>
    public static bool ReadFloor()
    {
        if (!Accounts.BackToMapStart())
        {
            return false;
        }

        RunRoads.StopBattle();
        Run.SetNormalData();
        Run.Floor.isHasEntered = 1;
        Run.SaveData();
        RunStage.Current.EnterMap(MapEntry.FloorStart);
        return true;
    }

    /// <summary>A lost battle has written nothing to the run, so the run as it stands is the one before it.</summary>
    public static void ReadBeforeBattle()
    {
        RunRoads.StopBattle();
        ForgetFight();
        JobDataIO.SaveBeforeBattle(Run.Job);
        RunStage.Current.EnterMap(MapEntry.BeforeBattle);
    }

    /// <summary>Who can't rise again stands before the fight once more, also if the game is closed over the defeat.</summary>
    public static void RollBackWithoutRevival()
    {
        // A challenge is over with its first defeat, and must stay so.
        if (RevivalsLeft == 0 && Run.CurrentMap is not null && !DataCenter.Instance.IsChanllengeMode() && Accounts.BackToBeforeBattle())
        {
            Run.SetNormalData();
            ForgetFight();
        }
    }

    private static void ForgetFight()
    {
        Run.Hero.LastBattleMonPos = null;
        Run.Hero.AutoTriggerMonster = 0;
        Run.SaveData();
    }
}
