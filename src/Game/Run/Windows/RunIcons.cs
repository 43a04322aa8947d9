/*
 * Turns runes, skills, awards, medicines, elements and jobs into sprites, and dresses a slip for a
 * rune's rank. The lookups end in Find, which asks the loader for a name within a set; awards and
 * medicines get there through FromCell, which reads both from one table cell. Sprites are nullable
 * throughout, so a caller must cope with null.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Dusmere.SpritesUtils;

/// <summary>The pictures of what a run hands out.</summary>
public static class RunIcons
{
    private static ConfigureManager Tables => ConfigureManager.Instance;

    public static Sprite? GetSprite(this Rune? rune)
    {
        var sprite = Find("Runes", rune?.resources);
        // No rune is a normal case and stays quiet; only a rune whose picture is missing is
        // logged.
        if (rune is not null && sprite is null)
        {
            Debug.LogFormat("can not found the rune sprite of [{0}] [{1}]", rune.ID, rune.resources);
        }

        return sprite;
    }

    public static Sprite? GetIcon(this Skill? skill) => Find("Runes", skill?.skillIcon);

    public static Sprite? GetIcon(this DropStaff config)
    {
        // The picture of the skill or rune wins; the award's own cell is read, and complained of,
        // only when that gives none.
        var own = config.IsSkill() ? Tables.GetSkill(config.num).GetIcon()
            : config.IsRune() ? Tables.GetRune(config.num).GetSprite()
            : null;
        return own ?? FromCell(config.icon, "掉落道具图标信息填写有误，Id为 ： " + config.ID);
    }

    public static Sprite? GetIcon(this Medicament data) => FromCell(data.icon, "请检查药剂表，图标信息填写有误，id为 : " + data.ID);

    public static Sprite? GetIcon(this ElementType element) => Find("icon", "Element" + element);

    public static Sprite? GetJobMeteorIcon(this JobData job) => Find("icon", "Meteor" + JobDataExtern.JobType(job));

    /// <summary>The hero whole, in the costume that he wears.</summary>
    public static Sprite? GetHeroPicture(this JobData job) =>
        ConfigureManager.Instance.GetSkinsByJob(JobDataExtern.JobType(job)).Find(skin => skin.ID == job.skinId) is { } worn
            ? Find("UISkin", worn.image)
            : Find("Hero", JobDataRes.GetRolePrefabName(job));

    /// <summary>A rune's mount tells its rank: thread, brass, gilt or jewels. What is no rune lies on a paper rosette.</summary>
    public static void ShowMount(this Image mount, Rune? rune)
    {
        string setting = rune?.level switch
        {
            null => "Mount",
            <= 1 => "MountThread",
            2 => "MountBrass",
            3 => "MountGilt",
            _ => "MountJewel",
        };
        mount.Sprite = Find("RunParts", setting);
        // Set in both cases, so that a mount used again for a rune loses the lantern tint.
        mount.Color = rune is null ? Styles.Current.Colour("lantern") : Color.White;
    }

    /// <summary>The rank also colours the light around a rune and the ink of its name.</summary>
    public static void ShowRank(this Rune? rune, Image light, Label name)
    {
        light.Enabled = rune is not null;
        // Only levels 2, 3 and 4 have colours of their own; other levels, and no rune, fall to
        // white and plain ink.
        light.Color = Color.Parse(rune?.level switch { 2 => "8FA4FF", 3 => "ECA1FF", 4 => "FFA479", _ => "FFFFFF" });
        name.Color = Styles.Current.Colour(rune?.level switch { 2 => "blue-dark", 3 => "purple", 4 => "ember", _ => "ink" });
    }

    public static Sprite? Find(string set, string? name) =>
        string.IsNullOrWhiteSpace(name) ? null : SpritesLoader.Instance.GetSprite(set, name);

    private static Sprite? FromCell(string? cell, string complaint)
    {
        // Needs exactly two parts: "icon;Star" looks up Star in the set icon, while "Star" or
        // "a;b;c" is logged and gives null. A well-formed cell whose sprite is missing brings no
        // complaint here.
        if (cell.ToParaList(';') is [var set, var name])
        {
            return Find(set, name);
        }

        Debug.LogError(complaint);
        return null;
    }
}
