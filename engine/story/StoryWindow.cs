namespace Korvane.Engine;

/// <summary>The message window: a name, and a text that is written letter by letter.</summary>
public sealed class StoryWindow : Component
{
    public Node namePlate = null!;
    public Text nameText = null!;
    public Text pageText = null!;

    /// <summary>Shown while the page waits to be turned.</summary>
    public Node tapMark = null!;

    public float lettersPerSecond = 60;

    float written;
    int length;

    public bool IsWriting => written < length;

    /// <summary>How long a reader stays on the page after its last letter.</summary>
    public float ReadingSeconds => length / lettersPerSecond * 1.5f;

    internal void Begin(string name, string text)
    {
        namePlate.SetActive(name != "");
        tapMark.SetActive(false);
        (nameText.Value, pageText.Value) = (name, text);
        (written, length, pageText.VisibleCharacters) = (0, pageText.CharacterCount, 0);
    }

    internal void Write(bool atOnce)
    {
        written = atOnce ? length : written + lettersPerSecond * Time.Delta;
        pageText.VisibleCharacters = (int)written;
    }
}
