namespace Dusmere.Game;

using System.Collections.Generic;

public static partial class RandManagerExtern
{
    /// <summary>Shuffles with the run's seed: one draw an item.</summary>
    public static void ShuffleInPlace<T>(this IList<T>? arr)
    {
        for (int count = arr?.Count ?? 0; count > 0; count--)
        {
            int i = count - 1;
            int j = RandManager.Instance.Range(0, count, true);
            (arr![i], arr[j]) = (arr[j], arr[i]);
        }
    }
}
