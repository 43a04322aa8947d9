namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>One report: its name is the class's, its parameters are texts.</summary>
public abstract class AnalyticsParams
{
    public const string key_roleID = "roleID";
    public const string key_roleLevel = "roleLevel";
    public const string key_difficulty = "difficulty";
    public const string key_gameMode = "gameMode";
    public const string key_chapterLevel = "chapterLevel";
    public const string key_monsterID = "monsterID";
    public const string key_hp = "hp";
    public const string key_cardID = "cardID";
    public const string key_medicineID = "medicineID";
    public const string key_itemID = "itemID";
    public const string key_isJump = "isJump";

    public Dictionary<string, object> ParamsDict { get; } = [];

    /// <summary>Whether the report is sent.</summary>
    public bool isEnable { get; protected set; } = true;

    /// <summary>Runs just before the report is sent.</summary>
    public virtual void Init()
    {
    }

    public virtual string GetActionID() => GetType().Name;
}
