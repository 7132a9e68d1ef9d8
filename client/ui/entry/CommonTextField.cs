namespace Pellox.Common;

/// <summary>A field to write in. It takes no emoji, can show a number in its format while at rest, and can store what is written.</summary>
public sealed class CommonTextField : Component
{
    const string Filled = "filled";

    public TextField inputField = null!;

    /// <summary>Shows the number of an integer field through its key.</summary>
    public Text? formatText;

    public TextField InputField => inputField;
    public string InputText => inputField.Value;
    public bool IsEnableFormat => formatText is not null;

    /// <summary>The setting that keeps the text after each edit, if any.</summary>
    public string? SaveSettingsKey { get; set; }

    public void UpdateInputFieldText(string? text)
    {
        inputField.Value = WithoutStrayBreaks(text ?? "");
        Deselect();
        OnEndEdit();
    }

    public void Deselect()
    {
        if (inputField.IsFocused)
            Input.Focus = null;
    }

    protected override void OnCreated()
    {
        inputField.Validator = static added => char.IsSurrogate(added) ? '\0' : added;
        inputField.EditBegan.AddListener(() => ShowFormatted(false));
        inputField.EditEnded.AddListener(OnEndEdit);
        inputField.ValueChanged.AddListener(() =>
        {
            if (!inputField.IsFocused && WithoutStrayBreaks(InputText) != InputText)
                UpdateInputFieldText(InputText);
        });
    }

    string WithoutStrayBreaks(string text) => inputField.Multiline ? text : text.Replace("\r", "").Replace("\n", "");

    void OnEndEdit()
    {
        var isNumber = long.TryParse(InputText, out var number) && inputField.Kind == TextKind.Integer;
        if (isNumber)
            formatText?.Set(number);
        ShowFormatted(isNumber);
        if (!string.IsNullOrEmpty(SaveSettingsKey))
            Settings.SetString(SaveSettingsKey, InputText);
        Node.SetState(Filled, InputText.Length > 0);
    }

    void ShowFormatted(bool isFormatted)
    {
        formatText?.Node.SetActive(isFormatted);
        inputField.Label.Node.IsConcealed = isFormatted && IsEnableFormat;
    }
}
