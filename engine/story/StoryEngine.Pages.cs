namespace Korvane.Engine;

/// <summary>A page that has been shown, or an answer that was given.</summary>
public sealed record BacklogEntry(string Name, string Text, string? Voice = null, bool IsChoice = false)
{
    public string Icon { get; set; } = "";
}

public sealed partial class StoryEngine
{
    const float SkipSecondsPerPage = .1f;
    const float AutoSecondsPerPage = 1;
    const float VoiceFadeSeconds = .1f;

    bool hasText;
    bool isPageOpen;
    bool isTapped;
    float readSeconds;

    /// <summary>Before the first command that leads up to a text.</summary>
    public event Action? PageBegan;

    /// <summary>With the speaker, or null for the narrator. The page is the last entry of the backlog by then.</summary>
    public event Action<StoryCharacter?>? TextChanged;

    public List<BacklogEntry> Backlog { get; } = [];

    /// <summary>What <c>{NAME}</c> in a text stands for. The values are shown as they are, never as tags.</summary>
    public Dictionary<string, string> Parameters { get; } = [];

    /// <summary>The page stands written and waits for the player.</summary>
    public bool IsWaitingForTap => current is TextCommand && !window.IsWriting;

    /// <summary>Completes the text that is being written, or turns the page.</summary>
    public void Tap() => isTapped = true;

    public void ClearPage() => hasText = false;

    public string Fill(string text) => Parameters.Aggregate(text, static (filled, parameter) =>
        FullStops.LeaveTo(parameter.Value, filled, parameter.Key)
            .Replace($"{{{parameter.Key}}}", RichText.Escape(parameter.Value), StringComparison.Ordinal));

    internal void ShowPage(StoryCharacter? speaker, string text, string? voice)
    {
        var entry = new BacklogEntry(speaker?.Name ?? "", Fill(text), voice) { Icon = speaker?.Icon ?? "" };
        Backlog.Add(entry);
        (hasText, readSeconds) = (true, 0);
        window.Begin(entry.Name, entry.Text);
        Sound.Stop(StorySoundGroup.Voice, VoiceFadeSeconds);
        if (voice is not null && !IsSkip)
            Sound.Play(StorySoundGroup.Voice, voice);
        TextChanged?.Invoke(speaker);
    }

    /// <summary>One frame of the open page. False once it has been turned.</summary>
    internal bool ReadPage(bool goesOn)
    {
        if (Status != StoryStatus.Default)
            return true;
        if (window.IsWriting)
        {
            window.Write(atOnce: isTapped || IsSkip);
            return true;
        }
        readSeconds += Time.Delta;
        isPageOpen = !(goesOn || isTapped
            || (IsSkip && readSeconds >= SkipSecondsPerPage)
            || (IsAuto && readSeconds >= AutoSecondsPerPage + window.ReadingSeconds && !Sound.IsVoicePlaying));
        window.tapMark.SetActive(isPageOpen && !IsSkip);
        return isPageOpen;
    }

    void BeginPage()
    {
        if (isPageOpen)
            return;
        isPageOpen = true;
        PageBegan?.Invoke();
    }
}
