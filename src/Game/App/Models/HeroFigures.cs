namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The paper figures of the heroes.</summary>
public static class HeroFigures
{
    /// <summary>Seconds in which a figure folds down.</summary>
    public const float FoldTime = 0.35f;

    /// <summary>The hero of a job in the costume that it wears, under a parent.</summary>
    /// <param name="skinId">Another costume, to be tried on.</param>
    public static SceneObject Make(JobData? job, SceneObject parent, int? skinId = null)
    {
        var type = (Job_Type)(job?.jobType ?? (int)Job_Type.Warrior);
        var hero = new SceneObject(type.ToString(), parent);
        hero.Add<Figure>().Plan = Plan(skinId ?? job?.skinId ?? 0, type);
        hero.Add<Animator>();
        return hero;
    }

    /// <summary>A hero changes places: he folds down here, and then pops up there as another figure.</summary>
    public static void ChangePlaces(SceneObject? here, SceneObject? there)
    {
        here.OrNone()?.Get<Animator>()?.Play("Disappear");
        if (there.OrNone() is { } next)
        {
            next.SetActive(false);
            Tweens.Delay(FoldTime, () =>
            {
                next.SetActive(true);
                next.Get<Animator>()?.Play("Appear");
            }).SetTarget(next);
        }
    }

    /// <summary>Lets workers read the pictures of a hero who is going to be shown.</summary>
    public static void Preload(JobData job) => Plan(job.skinId, (Job_Type)job.jobType)?.Preload();

    private static FigurePlan? Plan(int skinId, Job_Type type)
    {
        string? costume = skinId > 0
            ? ConfigureManager.Instance.GetSkinsByJob(type).FirstOrDefault(skin => skin.ID == skinId)?.prefab
            : null;
        string name = costume.IsHasContent() ? costume : type.ToString();

        // Most heroes are cut in joints; a costume may be a single picture.
        return Resources.Current.Exists("Figures/" + name) ? Figures.Current.Find(name) : Figures.Current.Find("Hero/" + name);
    }
}
