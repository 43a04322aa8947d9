namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

public static partial class HeroExtern
{
    /// <summary>Draws elements for the hero; the more it holds of one, the more often that one comes.</summary>
    public static Elements RandomElements(HeroData hero, int count)
    {
        float step = ConfigureManager.Instance.defaultConfig.ElementsWeighIncremence;
        var weights = hero.ElementsWeighIncrement ?? new Elements();
        var held = hero.ElementsNum ?? new Elements();
        List<int> kinds = [0, 1, 2, 3];
        List<int> chances =
        [
            Chance(weights.Fire, held.Fire), Chance(weights.Ice, held.Ice), Chance(weights.Electrical, held.Electrical), Chance(weights.Dark, held.Dark),
        ];
        int[] drawn = new int[kinds.Count];
        for (int i = 0; i < count; i++)
        {
            drawn[kinds.RandMgrPop(chances, popout: false, isUseSeed: true)]++;
        }

        return new Elements { Fire = drawn[0], Ice = drawn[1], Electrical = drawn[2], Dark = drawn[3] };

        int Chance(int weight, int number) => weight + (int)(step * number);
    }
}
