namespace Dusmere.Game;

using Dusmere.Engine;

public enum QualityLevel
{
    Low = 0,
    Medium = 1,
    High = 2,
}

/// <summary>How much the game spends on its looks: the player's choice, a recommendation, or a ceiling.</summary>
public sealed class QualityUtil
{
    private const string PerfKeyQuality = "Quality";
    private const string PerfKeyOutline = "Outline";

    private QualityLevel? ceiling;

    public static QualityUtil Current => GameContext.Current.Get<QualityUtil>();

    public QualityLevel QualityLevel { get; private set; } = QualityLevel.Medium;

    /// <summary>Whether the ceiling holds.</summary>
    public bool LockQualityLevel { get; set; }

    public QualityLevel ConfigLevel
    {
        get => (QualityLevel)Preferences.Current.GetInt(PerfKeyQuality, (int)QualityLevel);
        set => Preferences.Current.SetInt(PerfKeyQuality, (int)value);
    }

    public bool EnableOutline
    {
        get => Preferences.Current.GetInt(PerfKeyOutline) == 1;
        set
        {
            Preferences.Current.SetInt(PerfKeyOutline, value.ToInt());
            SetOutline(value);
        }
    }

    /// <summary>For this start only.</summary>
    public static void SetOutline(bool enable) => Quality.Current.ShowOutlines(enable);

    public static void Save() => Preferences.Current.SaveSoon();

    /// <summary>What the names of plainer resources end in.</summary>
    public string GetLODName() => QualityLevel == QualityLevel.Low ? "_LOD2" : "";

    /// <summary>False when a ceiling forbids the level.</summary>
    public bool SetQualityLevel(QualityLevel level)
    {
        if (LockQualityLevel && level > ceiling)
        {
            return false;
        }

        Quality.Current.Select((int)level);
        ConfigLevel = level;
        QualityLevel = level;
        return true;
    }

    /// <summary>Sets a level for a player who has not chosen one, and lifts any ceiling.</summary>
    public void SetRecommandQualityLevel(QualityLevel quality)
    {
        Debug.Log("Recommand Quality Level: " + quality);
        if (Preferences.Current.Has(PerfKeyQuality))
        {
            Debug.Log("User Has Already Set Quality: " + QualityLevel);
        }
        else
        {
            SetQualityLevel(quality);
            Debug.Log("Quality Level Set To: " + QualityLevel);
        }

        LockQualityLevel = false;
    }

    public void SetLockQualityLevel(QualityLevel quality)
    {
        SetQualityLevel(quality);
        ceiling = quality;
        LockQualityLevel = true;
        Debug.Log("Already Set Lock Quality Level: " + QualityLevel);
    }

    public void InitQuality()
    {
        if (ConfigLevel != QualityLevel)
        {
            SetQualityLevel(ConfigLevel);
        }
    }
}
