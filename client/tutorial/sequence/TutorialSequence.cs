using Korvane.Tutorial.Sequences.Conditions;

namespace Korvane.Tutorial.Sequences;

public sealed class TutorialSequenceList : DataAsset
{
    public List<TutorialSequence> models = [];
}

/// <summary>The introduction to one feature. Several may have the same type: whichever plays first finishes them all.</summary>
public sealed class TutorialSequence
{
    public TutorialAfterSignupType tutorialType;
    public int priority;

    /// <summary>It lets a report, a new rank or an offer go first.</summary>
    public bool isNeedToWaitWhileShowing = true;
    public bool isCloseGlobalMenu = true;
    public List<BaseCondition> conditions = [];
    public List<BaseEvent> events = [];

    TutorialAfterSignupData? tutorial;

    public TutorialEventList EventList => field ??= new() { events = events };

    public void Initilize()
    {
        tutorial = MasterDataManager.Current.TutorialAfterSignup.FirstWith(row => row.AfterSignupType, tutorialType);
        conditions.ForEach(condition => condition.Initialize(tutorialType));
    }

    public bool IsMeetAllCondition() =>
        tutorial is { IsWithinPeriod: true } && conditions.TrueForAll(static condition => condition.IsMeetCondition());

    public void CleanupConditions() => conditions.ForEach(static condition => condition.Cleanup());

    /// <summary>Begins with the event that names the view on top, if there is one.</summary>
    public IEnumerator PlayEvents()
    {
        yield return TutorialEventList.WaitForRest("");

        // The player was already on the way elsewhere: it begins when they are back.
        if (!conditions.OfType<TransitionView>().All(static place => place.IsMeetCondition()))
            yield break;

        var start = events.FindIndex(each => each.startPointViewName == ViewDirector.Current.TopView?.Name);
        yield return EventList.PlayEvents(tutorialType, Math.Max(start, 0));
    }
}
