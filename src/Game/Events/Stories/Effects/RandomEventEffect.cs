namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>
/// What an outcome does, one step of it. Most effects override <see cref="Apply"/> and are done at once; those that
/// wait for the player override <see cref="Start"/>.
/// </summary>
public abstract class RandomEventEffect : StoryCommand
{
    protected static PlayerData Run => PlayerData.Instance;

    protected static HeroData Hero => Run.Hero;

    protected static Mapdata Map => Run.currentChapter!.mapData!;

    /// <summary>Whether the hero could get what it promises. A button that holds one he can't get is locked.</summary>
    public virtual bool IsPossible => true;

    /// <summary>What it changes in the line below its button, where that would say too much here: added to the text's key.</summary>
    public virtual string Wording => "";

    /// <summary>Its outcome was chosen, and none of its effects has started yet.</summary>
    public virtual void Prepare()
    {
    }

    /// <param name="onDone">Starts the next effect. To be called exactly once, also when there was nothing to do.</param>
    public virtual void Start(Action onDone)
    {
        Apply();
        onDone();
    }

    protected virtual void Apply()
    {
    }

    protected static void Toast(string key, int amount) => RunStage.Tip(key, amount);

    /// <summary>For the texts that runes share, which have no place for the amount: it follows them.</summary>
    protected static void ToastThenAmount(string key, int amount) =>
        RunStage.Tip("TipJoined", LocalizationManager.Instance.GetString(key), amount);

    protected static void LogCardLoss()
    {
        Debug.Log("RandomEventEffectLossCard start");
        if (Hero.cards.Count == 0)
        {
            Debug.LogError("当前没有卡牌，没有办法进行删卡操作");
        }
    }
}
