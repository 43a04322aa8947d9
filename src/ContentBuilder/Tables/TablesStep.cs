namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Dusmere.Game;

/// <summary>Checks the authored tables and writes the 41 files that the game loads.</summary>
internal sealed class TablesStep : BuildStep
{
    // Texts, pictures, sounds and templates belong to the inputs because the tables refer to them.
    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("");

    public override void Run(BuildContext context)
    {
        var tables = new ContentTables(context);
        foreach (var check in Checks())
        {
            check.Run(tables, context);
        }

        Parallel.ForEach(RowType.All.Values, type =>
        {
            var writer = new WireWriter();
            foreach (var row in tables[type.Name])
            {
                writer.WriteMessage(1, row.Row);
            }

            context.Write(Path.Combine("ProtoBufConfigure", type.Name), writer.Written);
        });
    }

    private static IEnumerable<ICheck> Checks() => typeof(ICheck).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(ICheck)) && !type.IsInterface)
        .Select(type => (ICheck)Activator.CreateInstance(type)!);
}
