namespace Korvane.Engine;

public enum StoryStatus { Default, Backlog, HideMessageWindow }

/// <summary>
/// Plays a <see cref="Engine.Scenario"/>, command by command. It runs on updates alone, so a story that is covered or switched off
/// stands still and later goes on where it was.
/// </summary>
public sealed partial class StoryEngine : Component
{
    /// <summary>A workbook that jumps in a circle must not freeze the frame.</summary>
    const int MostCommandsPerFrame = 500;

    public StoryStage stage = null!;
    public StoryWindow window = null!;

    StoryCommand? current;
    int next;
    float waited;

    public StoryEngine() => Choices = new StoryChoices(this);

    public event Action? CommandFinished;
    public event Action? Ended;

    public Scenario? Scenario { get; private set; }
    public IStoryAssets Assets { get; private set; } = null!;
    public IStorySound Sound { get; private set; } = null!;
    public StoryChoices Choices { get; }
    public bool IsPlaying { get; private set; }

    /// <summary>Pages turn only in the default status.</summary>
    public StoryStatus Status { get; set; }

    /// <summary>Pages turn by themselves, at the pace of a reader. Never together with <see cref="IsSkip"/>.</summary>
    public bool IsAuto
    {
        get;
        set
        {
            field = value;
            if (value)
                IsSkip = false;
        }
    }

    /// <summary>Pages fly by, without voices and pauses.</summary>
    public bool IsSkip
    {
        get;
        set
        {
            field = value;
            if (value)
                IsAuto = false;
        }
    }

    public void Play(Scenario scenario, IStoryAssets assets, IStorySound sound)
    {
        (Scenario, Assets, Sound, IsPlaying) = (scenario, assets, sound, true);
        JumpTo(Scenario.StartLabel);
    }

    /// <summary>Abandons the command and the choices that it is waiting on.</summary>
    public void JumpTo(string label)
    {
        (next, current, isPageOpen) = (Scenario!.IndexOf(label), null, false);
        Choices.Clear();
    }

    public void End()
    {
        if (!IsPlaying)
            return;
        (IsPlaying, current) = (false, null);
        Ended?.Invoke();
    }

    /// <summary>Forgets the story, with its stage and its backlog. That is no end, so nobody is told.</summary>
    public void Clear()
    {
        (Scenario, IsPlaying, current, Status) = (null, false, null, StoryStatus.Default);
        Choices.Clear();
        Backlog.Clear();
        ClearPage();
        stage.FadeOutAll(seconds: 0);
    }

    /// <summary>Whether the running command has lasted that long; at once while skipping.</summary>
    public bool HasWaited(float seconds) => IsSkip || waited >= seconds;

    protected override void OnUpdate()
    {
        waited += Time.Delta;
        for (var step = 0; step < MostCommandsPerFrame && IsPlaying && Status != StoryStatus.Backlog; step++)
        {
            if (current is not null)
            {
                if (current.Wait(this))
                    break;
                CommandFinished?.Invoke();
            }
            RunNext();
        }
        isTapped = false;
    }

    protected override void OnLateUpdate() => window.Node.SetActive(hasText && Status == StoryStatus.Default);

    void RunNext()
    {
        if (next == Scenario!.Commands.Count)
        {
            End();
            return;
        }
        BeginPage();
        (current, waited, isTapped) = (Scenario.Commands[next++], 0, false);
        current.DoCommand(this);
    }
}
