namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The paper figures of the heroes.</summary>
public static class HeroFigures
{
    /// <summary>The hero of a job in the costume that it wears, under a parent.</summary>
    public static SceneObject Make(JobData? job, SceneObject parent)
    {
        var type = (Job_Type)(job?.jobType ?? (int)Job_Type.Warrior);
        var hero = new SceneObject(type.ToString(), parent);
        hero.Add<Figure>().Plan = Plan(job, type);
        hero.Add<Animator>();
        return hero;
    }

    private static FigurePlan? Plan(JobData? job, Job_Type type)
    {
        string? costume = job is { skinId: > 0 }
            ? ConfigureManager.Instance.GetSkinsByJob(type).FirstOrDefault(skin => skin.ID == job.skinId)?.prefab
            : null;
        string name = costume.IsHasContent() ? costume : type.ToString();

        // Most heroes are cut in joints; a costume may be a single picture.
        return Resources.Current.Exists("Figures/" + name) ? Figures.Current.Find(name) : Figures.Current.Find("Hero/" + name);
    }
}
