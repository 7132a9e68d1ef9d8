/*
 * Lists the kinds of message sender, numbered from 1.
 */
namespace Pellox.Common.Chat;

public enum SenderType { Myself = 1, Others, Information, Fixed, Guild }
