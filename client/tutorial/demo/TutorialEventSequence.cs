/*
 * Turns a list of typed events with text arguments into a routine that plays them in order. Play
 * asks Begin for something to wait on: views, messages, pauses and guides hold up the next event,
 * while setting a step or moving the focus takes effect at once. An Exit event calls the owner's
 * callback and ends the list there.
 */
namespace Korvane.Tutorial.Produce;

/// <summary>Plays the events of a model. One whose argument cannot be read is reported and passed over.</summary>
public sealed class TutorialEventSequence(Action onExit)
{
    public IEnumerator Play(TutorialEventList list)
    {
        foreach (var next in list.events)
        {
            // Whatever follows an Exit in the list is not played, so Exit belongs at the end.
            if (next.eventType == TutorialEventType.Exit)
            {
                onExit();
                yield break;
            }

            // Null means that the event is already done or could not be read; the loop then goes
            // on without waiting.
            if (Begin(next.eventType, next.value) is { } waiting)
                yield return waiting;
        }
    }

    static object? Begin(TutorialEventType type, string value)
    {
        // A value that fails its guard falls through to default, is logged, and yields null.
        // Enum.TryParse minds upper and lower case, and also accepts a number as text even if no
        // member has that value.
        switch (type)
        {
            case TutorialEventType.Dialog when Enum.TryParse(value, out TutorialDialogType dialog):
                return TutorialViews.Show(dialog);
            case TutorialEventType.Tips when Enum.TryParse(value, out TutorialTipsType tips):
                return TutorialViews.Show(tips);
            case TutorialEventType.Adv when Enum.TryParse(value, out TutorialAdvType story):
                return TutorialViews.Show(story);
            case TutorialEventType.Message when Enum.TryParse(value, out TutorialMessageType message):
                return Say(message);
            case TutorialEventType.Wait when value.TryParseToFloat(out var seconds):
                return Wait.Seconds(seconds);
            case TutorialEventType.Guide:
                return Guide(value);
            case TutorialEventType.SetStep when Enum.TryParse(value, out TutorialStepType step):
                SetStep(step);
                return null;
            case TutorialEventType.GuideFocusStart:
                Broker.Default.Publish(new FocusTutorialGuideMessage(value));
                return null;
            case TutorialEventType.GuideFocusEnd:
                Broker.Default.Publish(new HideTutorialGuideMessage());
                return null;
            default:
                Log.Error($"{type}Event : 無効な値です {value}");
                return null;
        }
    }

    // A replay of the result must neither count twice nor lead back.
    static void SetStep(TutorialStepType step)
    {
        var tutorial = TutorialManager.Current;
        // The comparison relies on the declared order of the steps. With the player at a later
        // step, a list that sets an earlier one changes nothing and reports nothing.
        if (step <= tutorial.CurrentStep)
            return;

        if (step == TutorialStepType.ProduceBossChallengeResult)
            tutorial.Report(TutorialLogPassingPointType.ProduceBossChallenge, EventStatus.TutorialProduceBossChallenge);
        tutorial.SetStep(step);
    }

    static IEnumerator Say(TutorialMessageType message)
    {
        var isRead = false;
        Broker.Default.Publish(new ShowTutorialMessageWindowMessage((int)message, () => isRead = true));
        yield return Wait.Until(() => isRead);
    }

    static IEnumerator Guide(string id)
    {
        var isClicked = false;
        // The subscription comes before the focus message, so that a click cannot slip in between.
        // A click on another id leaves the flag as it is, and a later one cannot clear it again;
        // the subscription ends with the wait.
        using var clicks = Broker.Default.Subscribe<ClickTutorialGuideMessage>(message => isClicked |= message.Id == id);
        Broker.Default.Publish(new FocusTutorialGuideMessage(id));
        yield return Wait.Until(() => isClicked);
    }
}
