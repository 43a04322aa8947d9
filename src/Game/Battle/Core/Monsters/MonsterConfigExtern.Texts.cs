namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>How a monster is shown: its name, its pictures and what a boss says at the end.</summary>
public static partial class MonsterConfigExtern
{
    private const int ThirdFloor = 3;

    public static string NameCH(this MonsterConfig? row) => row is null ? "" : LocalizationManager.Instance.GetString(row.name);

    /// <summary>A boss's words on the score panel: by the floor at the first victory, later by the rank that the run reached.</summary>
    public static List<string> GetScorePanelTalkKey(MonsterConfig row, bool isFirst, int dungeonLv)
    {
        if (!isFirst)
        {
            string rank = NewScoreManager.Instance.GetLvType().ToString();
            var keys = new List<string>();
            foreach (string entry in row.description_2.ToParaList('|'))
            {
                if (entry.ToParaList('-') is [var wanted, var talk] && wanted == rank)
                {
                    keys.AddRange(talk.ToParaList(';'));
                }
            }

            return keys;
        }

        if (row.description_1.ToParaList('|') is [var onThirdFloor, var elsewhere])
        {
            return (dungeonLv == ThirdFloor ? onThirdFloor : elsewhere).ToParaList(';');
        }

        Debug.LogErrorFormat("Boss的首通对话参数填写有误，boss id：{0}", row.ID);
        return [];
    }
}
