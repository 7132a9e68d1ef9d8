namespace Korvane.Tutorial.Sequences;

/// <summary>Events that play one after the other, each once the game is at rest on the view that it names.</summary>
public sealed class TutorialEventList : DataAsset
{
    /// <summary>A view that has not come after so many quiet seconds will not come: its opening has failed.</summary>
    const float PatienceSeconds = 5;

    public List<BaseEvent> events = [];

    public static bool IsWaiting => !ViewDirector.Current.IsIdle || HasErrorHandling || TaskQueue.Current.HasTasks();

    static bool HasErrorHandling => ComponentLocator.Get<AppTasksSupervisor>().HasErrorHandling;

    public IEnumerator PlayEvents(TutorialAfterSignupType tutorialType, int eventIndex)
    {
        foreach (var next in events.Skip(eventIndex))
        {
            yield return WaitForRest(next.startPointViewName);
            next.OnStart(tutorialType);
            yield return next.OnDoing();
            next.OnEnd();
        }
    }

    public void EndEvents() => events.ForEach(static each => each.OnEnd());

    /// <summary>Holds taps while the game is busy on the right view, or on any if none is named.</summary>
    public static IEnumerator WaitForRest(string viewName)
    {
        for (var quietSeconds = 0f; ;)
        {
            var isThere = viewName is "" || ViewDirector.Current.TopView?.Name == viewName;
            if (isThere && !IsWaiting)
                break;

            Broker.Default.Publish(new SetTapBlockMessage(isThere && !HasErrorHandling));
            if (!IsWaiting && !IsUnderPopups(viewName) && (quietSeconds += Time.UnscaledDelta) > PatienceSeconds)
                Broker.Default.Publish(new TutorialSequenceStuckMessage());
            yield return null;
        }

        Broker.Default.Publish(new SetTapBlockMessage(false));
    }

    // The view has come, and greets the player with something that they may read for as long as they like.
    static bool IsUnderPopups(string viewName) => ViewDirector.Current.Views.LastOrDefault(view => view is not PopupView)?.Name == viewName;
}
