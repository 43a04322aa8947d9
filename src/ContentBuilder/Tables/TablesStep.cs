namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>Checks the authored tables, and all that refers to something else, and writes the 41 files that the game loads.</summary>
internal sealed class TablesStep : BuildStep
{
    // Texts, pictures, sounds and templates belong to the inputs because the tables refer to them.
    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("");

    public override bool WritesAtTheEnd => true;

    public override void Run(BuildContext context)
    {
        var tables = new ContentTables(context);
        CellForms.Check(tables, context);
        tables.TextNumbers.Write(tables.AreWhole);
        if (tables.AreWhole)
        {
            UpgradePrices.Derive(tables);
            foreach (var check in Classes.OneOfEach<ICheck>()
                .Where(check => !context.IsExcerpt || check is not (RequiredRows or RequiredAssets or HouseRows)))
            {
                check.Run(tables, context);
            }

            GuideLayout.Write(tables, context);
            if (!context.IsExcerpt)
            {
                LeftOvers.Tell(tables, context);
            }
        }

        foreach (string table in RowType.All.Keys)
        {
            var writer = new WireWriter();
            foreach (var row in tables[table])
            {
                writer.WriteMessage(1, row.Row);
            }

            context.Write("ProtoBufConfigure/" + table, writer.Written);
        }
    }
}
