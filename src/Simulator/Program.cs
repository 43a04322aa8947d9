namespace Dusmere.Simulator;

using System;
using System.Linq;

internal static class Program
{
    private static int Main(string[] args)
    {
        if (args is not ["battle" or "cards", ..] || Options.Read(args.Skip(1)) is not { } options)
        {
            Console.Error.WriteLine(Options.Help);
            return 2;
        }

        if (args[0] == "cards")
        {
            return CardTrial.Run(options) ? 0 : 1;
        }

        bool isFine = true;
        foreach (int monster in options.Monsters())
        {
            var report = BattleRunner.Run(options, monster);
            Console.WriteLine(options.IsJson ? report.ToJson() : report.ToText());
            isFine &= report.Errors.Count == 0;
        }

        return isFine ? 0 : 1;
    }
}
