namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The little stage on which the hero takes his bow, or doesn't, under the word for how it ended.</summary>
public sealed class OutcomeStage : Component, IInterfaceElement
{
    public Image img_WinorLose { get; set; } = null!;

    public PlayerPortrait Hero { get; set; } = null!;

    /// <summary>The first child of each slot is its lit star.</summary>
    public SceneObject StarPanel { get; set; } = null!;

    public void Show(JobData job, bool isWin)
    {
        SetWinOrLoseImage(isWin);
        Hero.Material = isWin ? null : MatExtern.GetLockMat();
        for (int i = 0; i < StarPanel.ChildCount; i++)
        {
            StarPanel.Child(i).Child(0).SetActive(i < job.jobStars);
        }
    }

    /// <summary>The battle's music gives way to the fanfare.</summary>
    public static void Sound(bool isWin)
    {
        AudioManager.Instance.BgmPause |= BattleDataCenter.Instance.IsSetUp;
        AudioManager.Shot(isWin ? "Victory" : "Lose");
    }

    private void SetWinOrLoseImage(bool isWin)
    {
        string script = LocalizationManager.Instance.userLanguage == SystemLanguage.ChineseTraditional ? "fan " : "";
        img_WinorLose.Sprite = RunIcons.Find("Logo", script + (isWin ? "shengli" : "shibai"));
    }
}
