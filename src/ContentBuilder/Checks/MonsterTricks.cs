namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Does the sign of everything that a monster brings into its fights stand out? It tells what is special about it.</summary>
internal sealed class MonsterTricks : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        var tricks = tables.Rows<MonsterConfig>().SelectMany(static entry => entry.Row.skill.ToParaList('|'))
            .Select(static buff => buff.ToIntList(';').FirstOrDefault()).ToHashSet();
        foreach (var (buff, source) in tables.Rows<Buff>())
        {
            if (buff.isSpecialBuff == 0 && tricks.Contains(buff.id) && BattleView_BuffManager.HasIcon(buff))
            {
                context.Report.Error(source.Place, $"{buff.name} is a monster's own trick: write isSpecialBuff: 1");
            }
        }
    }
}
