namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The hero on the altar: shows the job that is looked at.</summary>
public sealed class UICharactorDetail : RefSingleton<UICharactorDetail>
{
    public Job_Type JobType { get; private set; } = Job_Type.Archer;

    public SceneObject? CurrentCharactor { get; private set; }

    /// <summary>Where the figure stands.</summary>
    public SceneObject? charactorParent { get; set; }

    /// <summary>Scraps that fly when a hero appears.</summary>
    public ParticleSystem? Entrance { get; set; }

    public void SetJob(Job_Type job, bool needCheckJobtype, bool needPlayAppearAni)
    {
        if (!(needCheckJobtype && job == JobType && CurrentCharactor.IsAlive()))
        {
            JobType = job;
            ShowDetails(needPlayAppearAni);
        }
    }

    public void ShowModel() => CurrentCharactor.OrNone()?.SetActive(true);

    public void HideModel() => CurrentCharactor.OrNone()?.SetActive(false);

    public void HideEntranceAndEffect() => Entrance?.Stop();

    private void ShowDetails(bool needPlayAppearAni)
    {
        CurrentCharactor.OrNone()?.Destroy();
        if (charactorParent is null)
        {
            return;
        }

        CurrentCharactor = HeroFigures.Make(AccountDataManager.Instance.GetJob((int)JobType), charactorParent);
        if (needPlayAppearAni)
        {
            CurrentCharactor.LocalScale = new Vector3(1, 0.05f, 1);
            CurrentCharactor.ScaleTo(1, 0.45f).SetEase(Ease.OutBack);
            CurrentCharactor.Get<Animator>()?.Play("UnLock");
            Entrance?.Play();
            AudioManager.Shot($"{JobType}_Enter_1");
        }
    }
}
