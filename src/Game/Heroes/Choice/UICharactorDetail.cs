namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The hero on the altar: shows the job that is looked at.</summary>
public sealed partial class UICharactorDetail : RefSingleton<UICharactorDetail>, IFrameHook
{
    /// <summary>Seconds after an appearance in which the figure cannot be turned.</summary>
    private const float m_RecoverTime = 6;

    private float _mRecoverAt;
    private bool _mDraggable;

    public Job_Type JobType { get; private set; } = Job_Type.Archer;

    public SceneObject? CurrentCharactor { get; private set; }

    /// <summary>Where the figure stands.</summary>
    public SceneObject charactorParent { get; set; } = null!;

    public void SetJob(Job_Type job, bool needCheckJobtype, bool needPlayAppearAni)
    {
        if (!(needCheckJobtype && job == JobType && CurrentCharactor.IsAlive()))
        {
            JobType = job;
            ShowDetails(needPlayAppearAni);
        }
    }

    /// <summary>Shows the hero in a costume, whether he owns it or not.</summary>
    public void TryOn(int skinId) => ShowDetails(needPlayAppearAni: true, skinId);

    public void HideEntranceAndEffect()
    {
        foreach (var effect in CurrentCharactor.OrNone()?.GetAllBelow<ParticleSystem>() ?? [])
        {
            effect.Object.SetActive(false);
        }
    }

    /// <summary>Turns the figure about itself, in degrees, once its appearance is over.</summary>
    public void CurrentChapterRote(float x, float y, float z)
    {
        if (_mDraggable && CurrentCharactor.OrNone() is { } shown)
        {
            shown.LocalAngles += new Vector3(x, y, z);
        }
    }

    public void OnFrame()
    {
        CountCanDragAgainTime();
        if (DeveloperTools.Instance.WentDown(Key.S) && AccountDataManager.Instance.GetJob((int)JobType) is { } job)
        {
            job.skinId = Math.Clamp(job.skinId + 1, 0, 5);
            Debug.Log("#job skin : " + job.skinId);
            ShowDetails(needPlayAppearAni: true);
        }
    }

    private void CountCanDragAgainTime()
    {
        _mDraggable = _mRecoverAt > m_RecoverTime;
        if (!_mDraggable)
        {
            _mRecoverAt += Time.Delta;
        }
    }

    private void ShowDetails(bool needPlayAppearAni, int? skinId = null)
    {
        CurrentCharactor.OrNone()?.Destroy();
        CurrentCharactor = HeroFigures.Make(AccountDataManager.Instance.GetJob((int)JobType), charactorParent, skinId);
        var entrance = CurrentCharactor.Add<PlayerUnlockFX>();
        entrance.Init(JobType.ToString());
        if (needPlayAppearAni)
        {
            _mRecoverAt = 0;
            CurrentCharactor.Get<Animator>()?.Play("UnLock");
            entrance.PlayUnlockFX();
        }
    }
}
