/*
 * Takes its number and label from a model and starts switched off; the on state lives in the
 * button alone, so there is no second copy to keep in step.
 */
namespace Pellox.Common;

/// <summary>A toggle button that stands for one value of a filter.</summary>
public class CommonCheckBoxFilter : Component
{
    public CommonPushButton button = null!;
    public int filterIndex;

    public CommonPushButton Button => button;
    public int FilterIndex => filterIndex;

    public virtual void Initialize((int Index, string Label) model)
    {
        Node.SetActive(true);
        (filterIndex, button.LabelText) = model;
        SetStateOn(false);
    }

    public virtual void SetStateOn(bool isOn) => button.SetStateOn(isOn);

    public virtual bool IsOn() => button.IsOn;
}
