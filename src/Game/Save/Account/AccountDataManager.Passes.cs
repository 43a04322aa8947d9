namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Extra-life passes and star potions: one slot for each length, and a running one is never touched.</summary>
public sealed partial class AccountDataManager
{
    /// <summary>Starts a pass of that many days; a length without a slot does nothing. The caller saves.</summary>
    public void AddExtraLife(int num, int time)
    {
        var account = AccountData;
        var pass = time switch
        {
            PotionDataExtern.Week => account.ExtraLifeWeek ??= new ExtraLife(),
            PotionDataExtern.Month => account.ExtraLifeMonth ??= new ExtraLife(),
            PotionDataExtern.Quarter => account.ExtraLifeQuater ??= new ExtraLife(),
            PotionDataExtern.Forever => account.ExtraLifeForever ??= new ExtraLife(),
            _ => null,
        };
        if (pass is { time: <= 0 })
        {
            pass.time = DeviceClock.Now.ToFileTime();
            pass.num = num;
        }
    }

    /// <summary>Starts a star potion of that many days; a length without a slot does nothing. The caller saves.</summary>
    public void AddPotionData(int potionType, int potionTime)
    {
        var account = AccountData;
        var potion = potionTime switch
        {
            PotionDataExtern.Day => account.potionDay ??= CreateNewPotion(),
            PotionDataExtern.Week => account.potionWeek ??= CreateNewPotion(),
            PotionDataExtern.Month => account.potionMonth ??= CreateNewPotion(),
            PotionDataExtern.Quarter => account.potionQuarter ??= CreateNewPotion(),
            PotionDataExtern.Forever => account.potionForever ??= CreateNewPotion(),
            _ => null,
        };
        if (potion is { time: <= 0 })
        {
            potion.time = DeviceClock.Now.ToFileTime();
            potion.type = potionType;
        }
    }

    public Potin CreateNewPotion() => new();
}
