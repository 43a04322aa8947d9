/*
 * Keeps one mark per one-time tip in the device's preferences. Each property here ties one key to
 * Get and Set, which store the mark as a number and keep no copy, so a change is seen at the next
 * read. The tips read their mark before they appear and set it when shown or dismissed. Two static
 * methods work on all the keys in PrefKeyCenter.TipKeys at once, so a new mark needs its key in
 * that list too, or they will miss it.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The marks of the one-time tips that this device has shown.</summary>
public sealed partial class NewbieGuideManager : Singleton<NewbieGuideManager>
{
    public bool IsHasShowCampsiteRoadTip
    {
        get => Get(PrefKeyCenter.KeyIsShowCampsiteRoadTip);
        set => Set(PrefKeyCenter.KeyIsShowCampsiteRoadTip, value);
    }

    public bool IsHasShowCampsiteTalentTip
    {
        get => Get(PrefKeyCenter.KeyIsShowCampsiteTalentTip);
        set => Set(PrefKeyCenter.KeyIsShowCampsiteTalentTip, value);
    }

    /// <summary>
    /// Set by PlayerCardTip when it is dismissed. The two later battle tips need it to be true
    /// before they are due.
    /// </summary>
    public bool IsHasShowBattleScenePlayerCardTip
    {
        get => Get(PrefKeyCenter.KeyIsShowBattleScenePlayerCardTip);
        set => Set(PrefKeyCenter.KeyIsShowBattleScenePlayerCardTip, value);
    }

    /// <summary>
    /// Set when MonsterCardTip is dismissed, and needed by PlayerInfoTip.
    /// </summary>
    public bool IsHasShowBattleSceneMonsterCardTip
    {
        get => Get(PrefKeyCenter.KeyIsShowBattleSceneMonsterCardTip);
        set => Set(PrefKeyCenter.KeyIsShowBattleSceneMonsterCardTip, value);
    }

    public bool IsHasShowBattleScenePlayerInfoTip
    {
        get => Get(PrefKeyCenter.KeyIsShowBattleScenePlayerInfoTip);
        set => Set(PrefKeyCenter.KeyIsShowBattleScenePlayerInfoTip, value);
    }

    /// <summary>
    /// JobWarriorTipPanel reads this at each change of the stun meter, and stops counting once it
    /// is true.
    /// </summary>
    public bool IsHasShowJobWarriorTip
    {
        get => Get(PrefKeyCenter.KeyIsShowJobWarriorTip);
        set => Set(PrefKeyCenter.KeyIsShowJobWarriorTip, value);
    }

    public bool IsHasShowJobSamuralTip
    {
        get => Get(PrefKeyCenter.KeyIsShowJobSamuralTip);
        set => Set(PrefKeyCenter.KeyIsShowJobSamuralTip, value);
    }

    public bool IsHasShowJobPaladinTip
    {
        get => Get(PrefKeyCenter.KeyIsShowJobPaladinTip);
        set => Set(PrefKeyCenter.KeyIsShowJobPaladinTip, value);
    }

    public bool IsHasShowJobAlchemistTip
    {
        get => Get(PrefKeyCenter.KeyIsShowJobAlchemistTip);
        set => Set(PrefKeyCenter.KeyIsShowJobAlchemistTip, value);
    }

    public bool IsHasShowJobNecromancerTip
    {
        get => Get(PrefKeyCenter.KeyIsShowJobNecromancerTip);
        set => Set(PrefKeyCenter.KeyIsShowJobNecromancerTip, value);
    }

    public bool IsHasShowJobNecromancerExploreTip
    {
        get => Get(PrefKeyCenter.KeyIsShowJobNecromancerExploreTip);
        set => Set(PrefKeyCenter.KeyIsShowJobNecromancerExploreTip, value);
    }

    public bool IsHasShowJobElementalistTip
    {
        get => Get(PrefKeyCenter.KeyIsShowJobElementalistTip);
        set => Set(PrefKeyCenter.KeyIsShowJobElementalistTip, value);
    }

    /// <summary>
    /// Set before the window opens, as are the marks for the transform and affusion windows.
    /// </summary>
    public bool IsHasShowJobElementalistGuideElement
    {
        get => Get(PrefKeyCenter.KeyIsShowJobElementalistGuideElement);
        set => Set(PrefKeyCenter.KeyIsShowJobElementalistGuideElement, value);
    }

    public bool IsHasShowJobElementalistGuideTransform
    {
        get => Get(PrefKeyCenter.KeyIsShowJobElementalistGuideTransform);
        set => Set(PrefKeyCenter.KeyIsShowJobElementalistGuideTransform, value);
    }

    public bool IsHasShowJobElementalistGuideAffusion
    {
        get => Get(PrefKeyCenter.KeyIsShowJobElementalistGuideAffusion);
        set => Set(PrefKeyCenter.KeyIsShowJobElementalistGuideAffusion, value);
    }

    public bool IsShowAdventureGuideWindow
    {
        get => Get(PrefKeyCenter.KeyIsShowAdventureGuideWindow);
        set => Set(PrefKeyCenter.KeyIsShowAdventureGuideWindow, value);
    }

    /// <summary>Lets every tip appear again.</summary>
    public static void DeleteAllNewbieKey()
    {
        // Removes the keys instead of writing 0, and relies on GetInt giving 0 for a key that is
        // missing.
        foreach (string key in PrefKeyCenter.TipKeys)
        {
            Preferences.Current.Delete(key);
        }
    }

    /// <summary>Counts every tip as shown but those of the camp, which hold nobody up.</summary>
    public static void PassOverRunTips()
    {
        foreach (string key in PrefKeyCenter.TipKeys)
        {
            // The brackets matter, since "not" binds tighter than "or". Without them the talent
            // key would pass the test, as it is not the road key, and its tip would be marked as
            // shown.
            if (key is not (PrefKeyCenter.KeyIsShowCampsiteRoadTip or PrefKeyCenter.KeyIsShowCampsiteTalentTip))
            {
                // Writes 1 whatever stood there before. The two camp marks keep their value, so a
                // camp tip already seen doesn't return.
                Set(key, true);
            }
        }
    }

    /// <summary>
    /// Any number but 0 counts as shown, though Set writes only 1 or 0.
    /// </summary>
    private static bool Get(string key) => Preferences.Current.GetInt(key) != 0;

    private static void Set(string key, bool value) => Preferences.Current.SetInt(key, value ? 1 : 0);
}
