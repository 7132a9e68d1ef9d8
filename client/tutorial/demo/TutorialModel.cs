namespace Korvane.Tutorial.Produce;

public enum TutorialEventType { Dialog, Tips, Adv, Guide, Wait, Exit, SetStep, Message, GuideFocusStart, GuideFocusEnd }

/// <summary>What is said and pointed at around a recorded fight.</summary>
public sealed class TutorialModel
{
    /// <summary>In the order in which they may fire; at most one does before each action.</summary>
    public TurnActionEvent[] turnActionEvents = [];

    /// <summary>After the last action, unless the fight was skipped by its button.</summary>
    public TutorialEventList endActionEventList = new();

    public TutorialEventList endResultEventList = new();

    public static TutorialModel CreateFromJson(string json) => RecordJson.Wire.Read<TutorialModel>(json);

    public sealed class TurnActionEvent
    {
        public int turn;

        /// <summary>The actions since the turn began, of which its beginning is the first.</summary>
        public int actionCount;

        public bool isDeadEnemy;
        public TutorialEventList eventList = new();
    }
}

public sealed class TutorialEventList
{
    public TutorialEvent[] events = [];
}

public sealed class TutorialEvent
{
    public TutorialEventType eventType;
    public string value = "";
}
