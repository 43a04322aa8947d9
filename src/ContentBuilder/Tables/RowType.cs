namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Reflection;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>What the builder knows of a row message: its columns, and which of them repeat the keys.</summary>
internal sealed class RowType
{
    private static readonly string[] UsualTwins = ["id", "ID"];

    // Tables whose keys are repeated by other columns than "id".
    private static readonly Dictionary<Type, string[]> Twins = new()
    {
        [typeof(Achievement)] = [nameof(Achievement.type), nameof(Achievement.ID)],
        [typeof(ActionPassCheckConfig)] = [nameof(ActionPassCheckConfig.ActionName)],
        [typeof(Function)] = [nameof(Function.name)],
        [typeof(GameDifficulty)] = [nameof(GameDifficulty.level)],
        [typeof(Intention)] = [nameof(Intention.name)],
        [typeof(JobStarLevel)] = [nameof(JobStarLevel.level), nameof(JobStarLevel.job)],
        [typeof(ShockScreenCurve)] = [nameof(ShockScreenCurve.HeroLV)],
    };

    private readonly FrozenDictionary<string, PropertyInfo> columns;
    private readonly string[] keys;
    private readonly string?[] twins;

    private RowType(Type type)
    {
        Type = type;
        columns = type.GetProperties().Where(property => property.Name != "UnknownFields").ToFrozenDictionary(property => property.Name);
        keys = [.. new[] { "proro_key_1", "proro_key_2" }.Where(columns.ContainsKey)];
        twins = Twins.GetValueOrDefault(type) ?? [UsualTwins.FirstOrDefault(columns.ContainsKey)!];
    }

    /// <summary>The 41 tables by name.</summary>
    public static FrozenDictionary<string, RowType> All { get; } = typeof(IRow).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(IRow)) && !type.IsInterface)
        .ToFrozenDictionary(type => type.Name, type => new RowType(type));

    public Type Type { get; }

    public string Name => Type.Name;

    /// <summary>None for the one row of global settings.</summary>
    public int KeyCount => keys.Length;

    public IEnumerable<string> Columns => columns.Keys.Except(keys);

    /// <summary>Whether the column is filled from the row's key.</summary>
    public bool IsKey(string name) => keys.Contains(name) || twins.Contains(name);

    public PropertyInfo? Column(string name) => columns.GetValueOrDefault(name);

    /// <summary>A row whose texts are all there, though empty.</summary>
    public IRow Create()
    {
        var row = (IRow)Activator.CreateInstance(Type)!;
        foreach (var column in columns.Values)
        {
            if (column.PropertyType == typeof(string))
            {
                column.SetValue(row, "");
            }
        }

        return row;
    }

    /// <summary>Sets a key and the column that repeats it. False when the key is no number, though it should be.</summary>
    public bool SetKey(IRow row, int index, string key)
    {
        foreach (string? name in new[] { keys[index], index < twins.Length ? twins[index] : null })
        {
            if (name == null)
            {
                continue;
            }

            var column = columns[name];
            if (column.PropertyType == typeof(string))
            {
                column.SetValue(row, key);
            }
            else if (int.TryParse(key, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
                && number.ToString(CultureInfo.InvariantCulture) == key)
            {
                column.SetValue(row, number);
            }
            else
            {
                return false;
            }
        }

        return true;
    }
}
