/*
 * Describes one profile change as a numeric type and a text value; the int and bool constructors
 * turn their value into text and pass it to the string one.
 */
namespace Korvane.Network.Apis;

public partial class PlayerProfileUpdateParam
{
    /// <summary>
    /// Has to be written out, since declaring the other constructors removes the implicit one.
    /// </summary>
    public PlayerProfileUpdateParam() { }

    public PlayerProfileUpdateParam(ProfileUpdateType type, string value) => (this.type, this.value) = ((int)type, value);

    public PlayerProfileUpdateParam(ProfileUpdateType type, int value) : this(type, value.ToString()) { }

    /// <summary>
    /// The text is "True" or "False", with a capital letter.
    /// </summary>
    public PlayerProfileUpdateParam(ProfileUpdateType type, bool value) : this(type, value.ToString()) { }

    public ProfileUpdateType ProfileUpdateType => (ProfileUpdateType)type;
}
