/*
 * Turns amounts into rich text that carries the icon of what is counted. Dust and coin amounts are
 * set into a localized format, so the wording around the number comes from the language table. The
 * others join the digits to a sprite tag in code, and every tag built here comes out of the string
 * overload of GetIcon.
 */
namespace Dusmere.Game;

using System.Globalization;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// Amounts with the icon of what they count.
public static partial class QellExternsion
{
    public static string ToDustStr(this int num) => EngineConsole.Format(LocalizationManager.Instance.GetString("starDustFmt"), num);

    public static string ToCoinStr(this int num) => EngineConsole.Format(LocalizationManager.Instance.GetString("CardCostTip"), num);

    public static string ToMeteorStr(this int num) => Number(num) + GetIcon(AttributeIconType.Meteor);

    public static string ToDarkMeteorStr(this int num) => Number(num) + GetIcon("DarkMeteor");

    /// <summary>The meteors of one job have an icon of their own.</summary>
    public static string ToJobMeteorStr(this int num, JobData job) => Number(num) + GetIcon("Meteor" + (Job_Type)job.jobType);

    public static string ToPsionicStr(this int num) => Number(num) + " " + GetIcon(AttributeIconType.lingneng);

    public static string ToSkinStampsStr(this int num) => Number(num) + " " + GetIcon("pifuquan");

    public static string ToManaCostStr(this int num) => GetIcon(AttributeIconType.Mp) + " : " + Number(num);

    /// <summary>
    /// The member's name goes into the tag unchanged, so renaming a member of the enum changes
    /// which sprite is asked for.
    /// </summary>
    public static string GetIcon(this AttributeIconType type) => GetIcon(type.ToString());

    public static string GetIcon(string str) => "<sprite=\"AttributeIcon\" name=\"" + str + "\">";

    /// <summary>
    /// The invariant culture keeps a minus sign the same on every system.
    /// </summary>
    private static string Number(int num) => num.ToString(CultureInfo.InvariantCulture);
}
