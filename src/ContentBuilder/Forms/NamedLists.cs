namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Lists.yaml: lists that recur. Wherever a cell holds a list, the name of one stands for its entries.</summary>
internal sealed class NamedLists
{
    private readonly Dictionary<string, string[]> lists = [];

    public NamedLists(BuildContext context)
    {
        string file = Path.Combine(context.Content, "Lists.yaml");
        foreach (var list in (File.Exists(file) ? new YamlFile(file, context.Report).Read() : null) ?? [])
        {
            if (list.Items is not { Count: > 0 } items || !lists.TryAdd(list.Key, [.. items.SelectMany(item => Spread(item.Text ?? ""))]))
            {
                context.Report.Error(list.Place, "a list is written once, as \"name: [entry, entry]\"");
            }
        }
    }

    /// <summary>The entries of the list of that name, or else the word itself.</summary>
    public string[] Spread(string word) => lists.GetValueOrDefault(word) ?? [word];
}
