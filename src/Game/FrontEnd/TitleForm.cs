/*
 * Derives a form from MyFormBase by passing it FormStyles.Title.
 */
using zorva.framework.form;

namespace form;

public class TitleForm() : MyFormBase(FormStyles.Title);
