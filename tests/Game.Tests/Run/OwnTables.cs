namespace Dusmere.Game.Tests.Run;

using System.Collections;
using System.Linq;
using Dusmere.Engine;

/// <summary>Lets a test change rows of the shipped tables: all games share them, so it gets tables of its own.</summary>
internal static class OwnTables
{
    public static ConfigureManager Take()
    {
        var (shared, own) = (ConfigureManager.Instance, new ConfigureManager { GetProtoConfigContent = static _ => [] });
        own.LoadNow();
        var fields = typeof(ConfigureManager).GetProperties();
        foreach (var table in fields.Where(static field => field.PropertyType.IsAssignableTo(typeof(IDictionary))))
        {
            var rows = (IDictionary)table.GetValue(own)!;
            foreach (DictionaryEntry row in (IDictionary)table.GetValue(shared)!)
            {
                rows.Add(row.Key, row.Value);
            }
        }

        own.defaultConfig.Read(new WireReader(Wire.Encode(shared.defaultConfig)));
        GameContext.Current.Set(own);
        return own;
    }
}
