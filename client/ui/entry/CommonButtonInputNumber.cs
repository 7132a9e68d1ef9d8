namespace Pellox.Common;

/// <summary>A counter from 0 to <see cref="Max"/>, with buttons for a step and for either end.</summary>
public sealed class CommonButtonInputNumber : Component
{
    public CommonPushButton minButton = null!;
    public CommonPushButton decrementButton = null!;
    public CommonPushButton incrementButton = null!;
    public CommonPushButton maxButton = null!;
    public Text countText = null!;
    public bool isDecrementable = true;
    public bool isIncrementable = true;

    int number;

    /// <summary>Raised with the change, not with the new number.</summary>
    public LayoutEvent<int> OnValueChanged { get; } = new();

    /// <summary>The owner decides what the most is, and sets the number.</summary>
    public LayoutEvent<CommonButtonInputNumber> OnClickMax { get; } = new();

    public int Max { get; set => field = Math.Max(0, value); }
    public int Number { get => number; set => SetNumber(value, isNotify: true); }
    public bool IsDecrementable { get => isDecrementable; set { isDecrementable = value; UpdateUI(); } }
    public bool IsIncrementable { get => isIncrementable; set { isIncrementable = value; UpdateUI(); } }

    public void Setup(int max)
    {
        Max = max;
        UpdateUI();
    }

    /// <summary>Beyond either end it begins again at the other.</summary>
    public void SetNumber(int value, bool isNotify)
    {
        var range = Max + 1L;
        var wrapped = (int)((value % range + range) % range);
        if (wrapped == number)
            return;
        if (isNotify)
            OnValueChanged.Invoke(wrapped - number);
        number = wrapped;
        UpdateUI();
    }

    public void Reset() => Number = 0;

    public void UpdateUI()
    {
        minButton.IsInteractable = decrementButton.IsInteractable = isDecrementable && number > 0;
        maxButton.IsInteractable = incrementButton.IsInteractable = isIncrementable && number < Max;
        countText.Set(number);
    }

    protected override void OnCreated()
    {
        minButton.OnClickUp.AddListener(Reset);
        decrementButton.OnClickUp.AddListener(() => Number--);
        incrementButton.OnClickUp.AddListener(() => Number++);
        maxButton.OnClickUp.AddListener(() => OnClickMax.Invoke(this));
    }
}
